// The package has types for its whole table only.
declare module 'country-flag-icons/string/3x2/*' {
  const svg: string;
  export default svg;
}
