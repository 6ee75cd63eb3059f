/*
 * Holds the blog's posts as fixed data, each tied to one activity of the catalogue.
 */
import type { Scene } from '../pictures';

/**
 * The texts are plain strings rather than pairs of translations, so they need no locale. The
 * activityId must name an existing activity: 501, 502, 507 and 505 are all in the Dubai list, and
 * each post's scene is that of its activity. When an activity is removed or renumbered, its post
 * has to change with it.
 */
type Post = { slug: string; scene: Scene; title: string; summary: string; tips: string[]; activityId: number };

/** The web site's blog is in English only. */
export const posts: Post[] = [
  {
    slug: 'first-water-park',
    scene: 'waterpark',
    title: 'A first day at the water park',
    summary: 'What to pack, when to arrive & how to leave without tears.',
    tips: ['Arrive at opening time.', 'Bring water shoes: the ground gets hot.', 'Agree on a meeting point.'],
    activityId: 501,
  },
  {
    slug: 'desert-with-children',
    scene: 'desert',
    title: 'The desert with small children',
    summary: 'Sand, stars and an early night: it’s easier than you think.',
    tips: ['Ask for the gentle route.', 'Pack a jumper for after sunset.', 'Give every child a torch.'],
    activityId: 502,
  },
  {
    slug: 'messy-art',
    scene: 'art',
    title: 'Why messy art is good for them',
    summary: 'Clay and paint teach patience better than we can.',
    tips: ['Dress them in old clothes.', 'Praise the effort, not the result.', 'Join in.'],
    activityId: 507,
  },
  {
    slug: 'aquarium-games',
    scene: 'aquarium',
    title: 'Three games to play at the aquarium',
    summary: 'Turn a twenty-minute rush into a whole morning.',
    tips: ['Find a fish of every colour.', 'Count the arms of a starfish.', 'Draw the strangest one at home.'],
    activityId: 505,
  },
];
