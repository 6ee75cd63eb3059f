/*
 * Holds the fixed content of the coin game: the event, its milestones, the rival players, the
 * prizes and the tutorial texts. Ids of rivals and wheel prizes come from their place in the list,
 * so inserting or moving an entry renumbers those after it. Milestones rise together in coins,
 * purchases and discount.
 */
import type { TutorialStep } from '../../app/types/game';
import { text } from './catalogue/types';

export const gameEvent = {
  id: 41,
  name_en: 'The Tavo Coin Hunt',
  name_ar: 'رحلة عملات تافو',
  description_en: 'Collect coins and unlock rewards',
  description_ar: 'اجمع العملات وافتح الجوائز',
};

/** `discount` is in per cent. `purchases` counts only in the game with tasks. */
export const milestones = [
  { id: 1, coins: 50, purchases: 0, discount: 5 },
  { id: 2, coins: 200, purchases: 1, discount: 10 },
  { id: 3, coins: 500, purchases: 2, discount: 15 },
  { id: 4, coins: 1000, purchases: 4, discount: 20 },
];

/**
 * Coins fall with the place: 1800, 900, 600, 450 and so on down to 129 for the fourteenth. The
 * list is thus already ranked, and its ids equal the ranks among the rivals.
 */
export const rivals = [
  'DesertFox',
  'Team Noor',
  'Falcon7',
  'SandCastle',
  'Mama Bear',
  'Oryx',
  'Three Kites',
  'Pearl Diver',
  'Little Camel',
  'Star Hopper',
  'Dune Buggy',
  'Captain Lulu',
  'Palm Pals',
  'Turtle Trio',
].map((tag, index) => ({ id: index + 1, tag, coins: Math.round(1800 / (index + 1)) }));

export const rankRewards = [500, 300, 100];

/**
 * The ids run from 1 to 6, so id 4 is the prize of 20.
 */
export const wheelPrizes = [5, 10, 15, 20, 25, 50].map((amount, index) => ({ id: index + 1, amount }));
export const walletCredit = text('Wallet credit', 'رصيد في المحفظة');

/**
 * All four parameters are strings, so the compiler won't notice a swap: header before description,
 * English before Arabic.
 */
const step = (header_en: string, header_ar: string, desc_en: string, desc_ar: string): TutorialStep => ({
  header_en,
  header_ar,
  desc_en,
  desc_ar,
});

const welcome = step('Welcome to the game', 'أهلًا بك في اللعبة', 'Here is a quick tour.', 'إليك جولة سريعة.');
const rewards = step('Reach a level', 'صِل إلى مستوى', 'Unlock its reward.', 'وافتح جائزته.');
const target = step(
  'Each level has a target',
  'لكل مستوى هدف',
  'Collect that many coins.',
  'اجمع هذا العدد من العملات.',
);
const coins = step('Your coins', 'عملاتك', 'Tap to see what you have collected.', 'اضغط لترى ما جمعته.');
const rules = step('The rules', 'القواعد', 'Tap to read how the game works.', 'اضغط لتقرأ طريقة اللعب.');
const ranking = step('The leaderboard', 'لوحة الصدارة', 'The best players win more.', 'أفضل اللاعبين يربحون أكثر.');
const finish = step('That is all', 'هذا كل شيء', 'Enjoy the game!', 'استمتع باللعبة!');

/** Both games pick their texts from this one list, by place. */
export const tutorialSteps = [welcome, rewards, target, coins, rules, ranking, finish];
