// Each visit of a package's screen makes its own of these.
export { BundlePayment } from './BundlePayment';
export { BundleSteps } from './BundleSteps';
export { loadPackage, refreshPackage } from './loadPackage';
export { PackageVisit } from './PackageVisit';
