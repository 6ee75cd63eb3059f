/*
 * Holds the texts of the site's own pages and of stand-alone pages for other sites, each in
 * English and Arabic. Both groups have the shape of `SitePage`: a title, a lead and, where there
 * is more to say, sections in reading order. Nothing is computed, but several sentences state
 * facts that are decided elsewhere in the data, so they need attention when that data changes.
 */
import type { Translated } from '../support/http';
import { text } from './catalogue/types';

/**
 * Every text is a pair of languages, so leaving out one of them is a compile error. The strings
 * hold plain text without tags.
 */
export type SitePage = {
  title: Translated;
  lead: Translated;
  /**
   * Each section is a pair with the heading first. Both halves have the same type, so a swapped
   * pair would still compile. The pages on other sites leave the sections out, so code that
   * handles any `SitePage` must cope with undefined.
   */
  sections?: [heading: Translated, paragraph: Translated][];
};

/**
 * `satisfies` checks each page against `SitePage` but keeps the exact keys, so a misspelt page
 * name fails to compile and `sections` is known to be there. The pages on other sites are typed as
 * a record of strings instead: any key compiles there, and an unknown one gives undefined. The
 * about page speaks of six cities in two countries, which matches the list of cities and must
 * follow it. The terms promise prices in the city's currency, which is derived from its country
 * code. The privacy page and the agreement on deleting an account both name what is stored, so
 * they should stay consistent.
 */
export const sitePages = {
  about: {
    title: text('About TaVO', 'عن تافو'),
    lead: text(
      'We help parents find things to do with their children, close to home and at a fair price.',
      'نساعد الآباء والأمهات على إيجاد أنشطة لأطفالهم، قريبة من البيت وبسعر مناسب.',
    ),
    sections: [
      [
        text('What you find here', 'ماذا تجدون هنا'),
        text(
          'Water parks, farms, workshops, museums and quiet mornings at the beach, in six cities of the Emirates and Saudi Arabia.',
          'حدائق مائية ومزارع وورش عمل ومتاحف وصباحات هادئة على الشاطئ، في ست مدن في الإمارات والسعودية.',
        ),
      ],
      [
        text('Who chooses', 'من يختار'),
        text(
          'Parents do. We visit new places with our own children, and your reviews tell us what we missed.',
          'الأهل أنفسهم. نزور الأماكن الجديدة مع أطفالنا، وتقييماتكم تخبرنا بما فاتنا.',
        ),
      ],
    ],
  },
  terms: {
    title: text('Terms & conditions', 'الشروط والأحكام'),
    lead: text(
      'They apply whenever you find or book something with TaVO.',
      'تنطبق هذه الشروط كلما بحثتم عن نشاط أو حجزتموه عبر تافو.',
    ),
    sections: [
      [
        text('Your booking', 'حجزكم'),
        text(
          'You book with the venue that is named on your ticket. Please check the day, the time and the ages before you pay.',
          'يكون حجزكم لدى المكان المذكور في التذكرة. يرجى التأكد من اليوم والوقت والأعمار قبل الدفع.',
        ),
      ],
      [
        text('Prices', 'الأسعار'),
        text(
          'Prices are in your city’s currency. Any service or delivery fee is shown before you pay.',
          'الأسعار بعملة مدينتكم، وتظهر أي رسوم خدمة أو توصيل قبل الدفع.',
        ),
      ],
      [
        text('Changes and refunds', 'التغيير والاسترداد'),
        text(
          'Each venue has its own rules, and you find them with the activity. A booking that can be cancelled has a button for it under My Tickets.',
          'لكل مكان قواعده، وتجدونها في صفحة النشاط. يظهر زر الإلغاء في «تذاكري» للحجوزات القابلة للإلغاء.',
        ),
      ],
      [
        text('At the venue', 'في المكان'),
        text(
          'Children come with an adult, who stays responsible for them.',
          'يحضر الأطفال برفقة شخص بالغ يبقى مسؤولًا عنهم.',
        ),
      ],
      [
        text('Wallet, codes and points', 'المحفظة والرموز والنقاط'),
        text(
          'They belong to one account, and can’t be sold or paid out.',
          'تخص حسابًا واحدًا، ولا يمكن بيعها أو صرفها نقدًا.',
        ),
      ],
    ],
  },
  privacy: {
    title: text('Privacy policy', 'سياسة الخصوصية'),
    lead: text(
      'We keep what we need to plan your days out, and nothing more.',
      'نحتفظ بما نحتاج إليه لتنظيم نزهاتكم، لا أكثر.',
    ),
    sections: [
      [
        text('What we keep', 'ما نحتفظ به'),
        text(
          'Your name, e-mail address and phone number, your bookings, and what you tell us about your children.',
          'الاسم والبريد الإلكتروني ورقم الهاتف والحجوزات، وما تخبروننا به عن أطفالكم.',
        ),
      ],
      [
        text('What we use it for', 'لماذا نستخدمه'),
        text(
          'To send your tickets, to suggest what suits your family, and to answer your questions.',
          'لإرسال تذاكركم واقتراح ما يناسب عائلتكم والإجابة عن أسئلتكم.',
        ),
      ],
      [
        text('Who else sees it', 'من يطّلع عليه أيضًا'),
        text(
          'The venue learns the names on your booking. Your card’s number goes to the payment company alone.',
          'يعرف المكان الأسماء المذكورة في الحجز. أما رقم البطاقة فيصل إلى شركة الدفع وحدها.',
        ),
      ],
      [
        text('Where you are', 'موقعكم'),
        text(
          'The app asks for your position to show what is near you. You can say no.',
          'يطلب التطبيق موقعكم ليعرض الأنشطة القريبة منكم، ويمكنكم الرفض.',
        ),
      ],
      [
        text('Your choice', 'القرار لكم'),
        text(
          'Change your details in your profile whenever you like, or delete your account there.',
          'يمكنكم تعديل بياناتكم في ملفكم الشخصي متى شئتم، أو حذف حسابكم من هناك.',
        ),
      ],
    ],
  },
} satisfies Record<string, SitePage>;

/** Pages on other sites. */
export const outsidePages: Record<string, SitePage> = {
  facebook: {
    title: text('TaVO on Facebook', 'تافو على فيسبوك'),
    lead: text('A new idea for the weekend, every Thursday.', 'فكرة جديدة لنهاية الأسبوع كل خميس.'),
  },
  instagram: {
    title: text('TaVO on Instagram', 'تافو على إنستغرام'),
    lead: text('Photos from families who were there.', 'صور من عائلات كانت هناك.'),
  },
  'referral-privacy': {
    title: text('Inviting friends: privacy', 'دعوة الأصدقاء: الخصوصية'),
    lead: text(
      'We send your friends the one message that you ask for, and don’t keep their addresses.',
      'نرسل إلى أصدقائكم الرسالة التي تطلبونها فقط، ولا نحتفظ بعناوينهم.',
    ),
  },
};
