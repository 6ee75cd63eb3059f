/*
 * Builds the step lists of three tours. A text is looked up by its number in the server's list
 * first, with the app's own translation as the fallback. The lists are functions, so language,
 * direction and server texts are read when a tour asks for them and not when the module loads. The
 * two shorter tours share their welcome, coins and farewell steps, while the long one is mapped
 * from a table.
 */
import { Images } from '@/components';
import { t, type TextKey } from '@/i18n';
import { direction } from '@/platform/direction';
import { stepText } from '@/rules/game/texts';
import { DataStore } from '@/stores';
import { GameImages } from '@/theme/game';

import type { StepCard } from './StepSheet';
import type { TourStep } from './Tutorial';

/** The server's text at that place of its list, or else our own. */
const textOf = (kind: 'header' | 'desc') => (place: number, own?: TextKey) =>
  stepText(DataStore.gameTranslations, place, kind, direction.isRTL) ?? (own && t(own));
/**
 * Falls back only on null or undefined. With neither a server text nor a key of our own, the
 * result is not a text and the card leaves that part out.
 */
const header = textOf('header');
const desc = textOf('desc');

const welcome = (): TourStep => ({
  side: 'below',
  img: Images.gameLogo,
  title: header(0, 'game.tutorial.step0Title'),
  description: desc(0, 'game.tutorial.step0Desc'),
});
/**
 * The number is the entry in the server's list, not the place in a tour.
 */
const coins = (): TourStep => ({ side: 'above', description: desc(3, 'game.tutorial.step3Desc') });
/**
 * Entry 6 in both tours, though it stands at place 6 in one and at place 4 in the other.
 */
const farewell = (): TourStep => ({
  side: 'below',
  img: Images.gameLogo,
  title: header(6, 'game.tutorial.step6Title'),
  description: desc(6, 'game.tutorial.step6Desc'),
});

// A step's place in its list is the `step` of its `Anchor`.

export const milestonesSteps = (): TourStep[] => [
  welcome(),
  { side: 'above', description: header(1, 'game.tutorial.step1Desc'), claim: desc(1, 'game.tutorial.step1Claim') },
  { side: 'above', description: header(2, 'game.tutorial.step2Desc'), claim: desc(2, 'game.tutorial.step2Claim') },
  coins(),
  { side: 'above', description: desc(4, 'game.tutorial.step4Desc'), claim: t('game.tutorial.step4Player') },
  { side: 'below', description: desc(5, 'game.tutorial.step5Desc') },
  farewell(),
];

/**
 * Picks from the same server list as the milestones, out of order: places 0 to 4 take entries 0,
 * 4, 2, 3 and 6. Moving a step here therefore changes its anchor but not its text.
 */
export const tasksSteps = (): TourStep[] => [
  welcome(),
  { side: 'below', description: desc(4, 'game.tutorial.step4Desc') },
  { side: 'above', description: header(2, 'game.tutorial.step2Desc') },
  coins(),
  farewell(),
];

/**
 * Names a target instead of a `side`: the long tour works out the side from the target's height.
 */
export type LongStep = StepCard & { target: 'gift' | 'price' | 'purse' | 'info' | 'ranking' | 'nothing' };

/**
 * Holds keys, not texts, because the table is built once at load.
 */
const LONG_TOUR: [LongStep['target'], title?: TextKey, description?: TextKey, img?: StepCard['img']][] = [
  ['gift', 'game.tutorial.step1Title', 'game.tutorial.step1Desc'],
  ['price', 'game.tutorial.step2Claim', 'game.tutorial.step2Desc'],
  ['purse', undefined, 'game.tutorial.step3Desc', GameImages.step3],
  ['info', 'game.tutorial.step4Player', 'game.tutorial.step4Desc'],
  ['ranking', undefined, 'game.tutorial.step5Desc', GameImages.step5],
  // "step6Desc" is the shorter tours' farewell.
  ['gift', 'game.tutorial.step6Claim'],
  ['purse', 'game.tutorial.step7Claim', 'game.tutorial.step7Desc'],
  ['ranking', 'game.tutorial.step8Player', 'game.tutorial.step8Desc'],
  ['ranking', 'game.tutorial.step9Title', 'game.tutorial.step9Desc', GameImages.step9],
  ['purse', 'game.tutorial.step10Title', 'game.tutorial.step10Desc', GameImages.step10],
  ['nothing', 'game.tutorial.step11Title', 'game.tutorial.step11Desc'],
];

/**
 * Here the row's index is also the server's entry, so inserting or moving a row pairs the later
 * rows with other server texts.
 */
export const longSteps = (): LongStep[] =>
  LONG_TOUR.map(([target, title, description, img], place) => ({
    target,
    img,
    title: header(place, title),
    description: desc(place, description),
  }));
