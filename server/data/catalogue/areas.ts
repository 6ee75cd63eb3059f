/*
 * Lists the areas in which activities take place, with their names and coordinates.
 */
import { text } from './types';

/**
 * Latitude comes before longitude, and both are plain numbers, so the type checker would not
 * notice a swap.
 */
const area = (id: number, cityId: number, en: string, ar: string, latitude: number, longitude: number) => ({
  id,
  cityId,
  name: text(en, ar),
  latitude,
  longitude,
});

/**
 * Each id starts with the digit of its city, as in 14 for city 1, but cityId is still given on its
 * own and is what the code filters by. Ids need to be unique and below 100, because a vendor's
 * location id adds the area's id to the vendor's times 100.
 */
export const areas = [
  area(11, 1, 'Jumeirah', 'جميرا', 25.2048, 55.2508),
  area(12, 1, 'Downtown', 'وسط المدينة', 25.1972, 55.2744),
  area(13, 1, 'Al Quoz', 'القوز', 25.1412, 55.2265),
  area(14, 1, 'Dubai Marina', 'مرسى دبي', 25.0805, 55.1403),
  area(15, 1, 'Mirdif', 'مردف', 25.2196, 55.4195),
  area(16, 1, 'Al Barsha', 'البرشاء', 25.1107, 55.2001),
  area(21, 2, 'Al Olaya', 'العليا', 24.6949, 46.6853),
  area(22, 2, 'Al Malqa', 'الملقا', 24.8126, 46.6112),
  area(23, 2, 'Diriyah', 'الدرعية', 24.7372, 46.5753),
  area(24, 2, 'Al Malaz', 'الملز', 24.6657, 46.7353),
  area(31, 3, 'Corniche', 'الكورنيش', 21.6003, 39.1125),
  area(32, 3, 'Al Balad', 'البلد', 21.4858, 39.1868),
  area(41, 4, 'Al Majaz', 'المجاز', 25.3258, 55.3868),
  area(42, 4, 'Muwaileh', 'مويلح', 25.3052, 55.4581),
  area(61, 6, 'Al Shati', 'الشاطئ', 26.4735, 50.1227),
  area(62, 6, 'Al Faisaliyah', 'الفيصلية', 26.3956, 50.0561),
  area(91, 9, 'Yas Island', 'جزيرة ياس', 24.4885, 54.6056),
  area(92, 9, 'Al Khalidiyah', 'الخالدية', 24.4697, 54.3487),
];
