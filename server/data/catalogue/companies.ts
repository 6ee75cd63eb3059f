/*
 * Lists the vendors by id, with their names in both languages and whether they are clusters.
 */
import { text } from './types';

/**
 * Clusters are the exception, so the flag defaults to false; vendor 107 sets it. It makes each
 * location of the vendor go by the name of an activity there instead of the vendor's own. Ids are
 * referred to by activities and also form the first part of location ids, so changing one changes
 * both.
 */
const company = (id: number, en: string, ar: string, isCluster = false) => ({ id, name: text(en, ar), isCluster });

/** A vendor's city and locations follow from its activities. */
export const companies = [
  company(101, 'Blue Lagoon Parks', 'حدائق البحيرة الزرقاء'),
  company(102, 'Golden Dune Tours', 'رحلات الكثيب الذهبي'),
  company(103, 'Hop Town', 'مدينة القفز'),
  company(104, 'The Lemon Tree', 'شجرة الليمون'),
  company(105, 'Little Makers Studio', 'استوديو الصنّاع الصغار'),
  company(106, 'Wild Oasis', 'الواحة البرية'),
  company(107, 'Lantern Quarter', 'حي الفوانيس', true),
  company(108, 'Curious Minds', 'عقول فضولية'),
  company(109, 'Harbour Sports Club', 'نادي المرفأ الرياضي'),
  company(201, 'Starlight Parks', 'حدائق ضوء النجوم'),
  company(202, 'Najd Trails', 'دروب نجد'),
  company(203, 'House of Ideas', 'بيت الأفكار'),
  company(204, 'Palm Valley', 'وادي النخيل'),
  company(205, 'Saffron Courtyard', 'فناء الزعفران'),
  company(301, 'Coral Coast', 'ساحل المرجان'),
  company(302, 'Rawashin House', 'بيت الرواشين'),
  company(401, 'Lagoon Gardens', 'حدائق البحيرة'),
  company(402, 'Ink and Clay', 'حبر وطين'),
  company(601, 'Pearl Bay', 'خليج اللؤلؤ'),
  company(602, 'Bright Sparks', 'شرارات لامعة'),
  company(901, 'Falcon Island', 'جزيرة الصقر'),
  company(902, 'Mangrove House', 'بيت القرم'),
];
