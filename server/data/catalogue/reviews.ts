/*
 * Makes reviews for a list of activities without any randomness: count, author, opinion, photos,
 * likes and replies all follow from the activity's id and the review's index. `sampleReviews`
 * builds each one from `post`, which also makes the replies, and `pick` wraps around the short
 * text lists. Only the dates depend on the moment of the call.
 */
import type { Translated } from '../../support/http';
import { type ActivitySeed, text } from './types';

/** A review or a comment. `likedBy` and `hiddenFor` hold user ids. */
export type Post = { id: number; author: Translated; content: Translated; likedBy: number[]; hiddenFor: number[] };

export type ReviewSeed = Post & {
  activityId: number;
  stars: number;
  createdAt: Date;
  /** Paths on this server. */
  photos: string[];
  /** From people who have no account here. */
  otherLikes: number;
  comments: Post[];
};

const authors = [
  text('Mariam K.', 'مريم ك.'),
  text('Yousef A.', 'يوسف ع.'),
  text('Priya N.', 'بريا ن.'),
  text('Hessa M.', 'حصة م.'),
  text('Daniel R.', 'دانيال ر.'),
  text('Noura S.', 'نورة س.'),
  text('Khalid B.', 'خالد ب.'),
];

const opinions: [stars: number, content: Translated][] = [
  [5, text('The children are still talking about it. We will be back!', 'ما زال الأطفال يتحدثون عنه. سنعود بالتأكيد!')],
  [4, text('Lovely staff and very clean. Parking took a while.', 'طاقم لطيف ومكان نظيف جدًا، لكن الموقف أخذ وقتًا.')],
  [5, text('Just right for our two, and easy with a pushchair.', 'مناسب تمامًا لطفلينا وسهل مع عربة الأطفال.')],
  [3, text('Good fun, but crowded at the weekend. Go early.', 'ممتع لكنه مزدحم في نهاية الأسبوع. اذهبوا مبكرًا.')],
  [5, text('Well organised from start to finish.', 'تنظيم ممتاز من البداية إلى النهاية.')],
  [4, text('We planned an hour and stayed for three.', 'خططنا لساعة وبقينا ثلاث ساعات.')],
  [5, text('Our shy daughter joined in within minutes.', 'اندمجت ابنتنا الخجولة خلال دقائق.')],
];

const replies = [
  text('Thank you, that helps a lot!', 'شكرًا، أفدتنا كثيرًا!'),
  text('We went last week and loved it too.', 'ذهبنا الأسبوع الماضي وأحببناه أيضًا.'),
];

/**
 * One day in milliseconds.
 */
const DAY = 86_400_000;
/**
 * Needs a filled list and an index of 0 or more; otherwise the result is undefined in spite of the
 * cast.
 */
const pick = <Item>(list: Item[], index: number) => list[index % list.length] as Item;
/**
 * Each post gets its own empty arrays, so a like on one can't show up on another. The texts are
 * shared objects.
 */
const post = (id: number, author: number, content: Translated): Post => ({
  id,
  author: pick(authors, author),
  content,
  likedBy: [],
  hiddenFor: [],
});

/** Up to three for an activity, numbered after it (5010, 5011, 5012); one activity in four has none. */
export const sampleReviews = (activities: ActivitySeed[]): ReviewSeed[] =>
  activities.flatMap(({ id: activityId, scene }) =>
    Array.from({ length: (activityId + 2) % 4 }, (_, index) => {
      const id = activityId * 10 + index;
      // Neighbouring reviews get consecutive opinions: for 501 the index starts at 504 % 7 = 0, so
      // its three reviews have 5, 4 and 5 stars.
      const [stars, content] = pick(opinions, activityId + 3 + index);
      // For 501 the reviews are 1, 10 and 19 days old; ids from 501 up stay between 1 and 63 days.
      // Only the first review can have replies: two when the id divides by 3, one at remainder 1,
      // none at remainder 2. Replies append a digit to the review's id, so 5010 has 50100 and
      // 50101.
      return {
        ...post(id, activityId * 2 + index, content),
        activityId,
        stars,
        createdAt: new Date(Date.now() - (1 + ((activityId - 501) % 23) * 2 + index * 9) * DAY),
        photos: id % 3 === 0 ? [`/pictures/${scene}/${id}.svg`, `/pictures/${scene}/${id + 1}.svg`] : [],
        otherLikes: (id + 5) % 12,
        comments: index ? [] : replies.slice(0, 2 - (activityId % 3)).map((reply, n) => post(id * 10 + n, n, reply)),
      };
    }),
  );
