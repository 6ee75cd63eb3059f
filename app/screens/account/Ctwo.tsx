/*
 * Shows the c2 texts with their picture and leads to Cthree.
 */
import { Images } from '@/components';

import { CarouselPage } from './shared/CarouselPage';

export default function Ctwo() {
  return <CarouselPage picture={Images.signupDeals} texts="c2" next="Cthree" />;
}
