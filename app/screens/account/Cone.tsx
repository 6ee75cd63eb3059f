/*
 * Shows the c1 texts with their picture and leads to Ctwo.
 */
import { Images } from '@/components';

import { CarouselPage } from './shared/CarouselPage';

export default function Cone() {
  return <CarouselPage picture={Images.signupGuide} texts="c1" next="Ctwo" />;
}
