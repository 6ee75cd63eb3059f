/*
 * Keeps the help texts in both languages: the questions with their answers, texts looked up by a
 * key, and the reply to a message. All of it is plain text without markup.
 */
import type { Translated } from '../support/http';

/**
 * The answer on cancelling says the same as the refund section of the terms page, including the
 * button for bookings that can be cancelled, so the two must change together.
 */
export const questions: { question: Translated; answer: Translated }[] = [
  {
    question: { en: 'Where do I find my tickets?', ar: 'أين أجد تذاكري؟' },
    answer: {
      en: 'In the My Tickets tab. Open a booking and show its ticket at the entrance.',
      ar: 'في تبويب «تذاكري». افتح الحجز واعرض التذكرة عند المدخل.',
    },
  },
  {
    question: { en: 'Can I book without an account?', ar: 'هل يمكنني الحجز دون حساب؟' },
    answer: {
      en: 'Yes, as a guest, with your name, email address and phone number. Add a password later to keep your bookings on any phone.',
      ar: 'نعم، كضيف، باسمك وبريدك الإلكتروني ورقم هاتفك. أضف كلمة مرور لاحقًا لتجد حجوزاتك على أي هاتف.',
    },
  },
  {
    question: { en: 'Can I cancel a booking?', ar: 'هل يمكنني إلغاء الحجز؟' },
    answer: {
      en: 'That depends on the venue. A booking that can be cancelled has a button for it; for the others, write to us.',
      ar: 'يعتمد ذلك على المكان. يظهر زر الإلغاء في الحجوزات القابلة للإلغاء، ولغيرها يرجى مراسلتنا.',
    },
  },
  {
    question: { en: 'How does the wallet work?', ar: 'كيف تعمل المحفظة؟' },
    answer: {
      en: 'Vouchers and cashback go into your wallet. Choose it when you pay, and only the rest is charged to your card.',
      ar: 'تُضاف القسائم والمبالغ المستردة إلى محفظتك. اخترها عند الدفع ويُخصم الباقي فقط من بطاقتك.',
    },
  },
  {
    question: { en: 'How do I earn points?', ar: 'كيف أكسب النقاط؟' },
    answer: {
      en: 'By booking, writing reviews, suggesting activities and sharing them with friends.',
      ar: 'بالحجز وكتابة التقييمات واقتراح الأنشطة ومشاركتها مع أصدقائك.',
    },
  },
];

/**
 * The key is one flat string with a dot in it, not a path into nested objects. Any string passes
 * the type, but an unknown key gives undefined at run time. The agreement lists what a deletion
 * removes, so it has to follow what deleting an account really does.
 */
export const contentTexts: Record<string, Translated> = {
  'account.delete_agreement': {
    en: "Deleting your account removes your profile, your children's details, your bookings, your points and what is left in your wallet. This can't be undone.",
    ar: 'يؤدي حذف حسابك إلى إزالة ملفك الشخصي وبيانات أطفالك وحجوزاتك ونقاطك وما تبقى في محفظتك. لا يمكن التراجع عن ذلك.',
  },
};

/**
 * Promises an answer within two working days, in both languages.
 */
export const messageReceived: Translated = {
  en: 'Thank you for your message. We will answer within two working days.',
  ar: 'شكرًا لرسالتك. سنرد عليك خلال يومي عمل.',
};
