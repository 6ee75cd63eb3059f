/*
 * Shows the c3 texts with their picture and leads to First.
 */
import { Images } from '@/components';

import { CarouselPage } from './shared/CarouselPage';

export default function Cthree() {
  return <CarouselPage picture={Images.signupInspiration} texts="c3" next="First" />;
}
