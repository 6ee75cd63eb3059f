/*
 * Supplies the English terms of the game as plain data: one heading and a list of sections in
 * reading order. A section can have a title and holds its text as paragraphs or as items; here
 * just the definitions use items, and the last section has no title. The Terms type checks that
 * shape, while the wording is plain strings that nothing computes. The order matters to the
 * reader: words are defined before the sections that rely on them, and the numbered sections
 * follow the explanation of how the game works.
 */
import type { Terms } from './types';

/**
 * The numbers are typed into the strings, in titles from 2 to 8 and in the clauses below them,
 * with 9 standing in its paragraph. A section put in between therefore means renumbering by hand.
 * Some facts are stated more than once and have to change together: the 30 days appear in 2.2, 3.2
 * and 4.3, and payment by credit card in the explanation of the game and in 3.3. The 8 further
 * purchases are fixed text as well, and don't follow the number of milestones of an event.
 */
export const gameInfoTerms: Terms = {
  heading: 'Terms and Conditions',
  sections: [
    {
      title: 'The TaVO Coin Game',
      paragraphs: [
        'These terms and conditions (the "Terms") are a legal agreement between you and TAVO (the "Company") about the TaVO Coin Game (the "Game"). By using the Game you accept the Terms.',
      ],
    },
    {
      title: 'Definitions',
      items: [
        'TaVOCoins: virtual coins that you collect by completing specific actions, and that unlock promo codes or cashback rewards at certain levels.',
        'User: a customer who has accepted the Terms by playing the Game.',
        'Event: one run of the Game. Events vary in length.',
      ],
    },
    {
      title: 'How the Game works',
      paragraphs: [
        'The Game rewards specific actions with TaVOCoins, which unlock promo codes, cashback rewards and special Event awards.',
        'You earn TaVOCoins only for the actions that the Event names, and only on purchases paid by credit card. A purchase paid with a cashback reward, with loyalty points or by deferred payment with Tamara earns none.',
        'Rewards are applied one per purchase, in the order in which you achieved them: the reward of the first level on your next purchase, the following one on the purchase after that.',
        'Even if a single purchase is large enough to reach every level, only the first reward is released on your next purchase. Using all the rewards then takes 8 further purchases.',
      ],
    },
    {
      title: '2. Promo codes',
      paragraphs: [
        '2.1 Promo codes are given for reaching levels or completing tasks.',
        '2.2 A promo code is valid for 30 days from its issue, unless stated otherwise.',
        '2.3 A promo code that has expired cannot be used.',
        "2.4 A promo code is applied automatically to the User's next transaction within that period.",
        '2.5 Each promo code is unique, cannot be transferred and can be used only once.',
      ],
    },
    {
      title: '3. Cashback',
      paragraphs: [
        '3.1 Cashback is given for completing the required tasks.',
        '3.2 Cashback that is not used within 30 days of its issue is forfeited.',
        '3.3 Cashback can be used only when paying by credit card, and not together with other awards.',
      ],
    },
    {
      title: '4. Special Event rewards',
      paragraphs: [
        '4.1 To win a leaderboard prize, the User needs an account with a valid e-mail address and a correct phone number. Winners are contacted before the prize is awarded.',
        '4.2 Each User may take part with one e-mail account at most.',
        '4.3 All promo codes and cashbacks must be used within 30 days.',
      ],
    },
    {
      title: '5. Prohibited activities and fraud',
      paragraphs: [
        '5.1 Cheating of any kind is forbidden. This includes hacking, exploiting bugs, unauthorised software, fraud and malware.',
        "5.2 The Company may investigate, and may suspend or close the User's accounts in the Game and in the app.",
        '5.3 Serious cases may be reported to the authorities.',
      ],
    },
    {
      title: '6. Changes to the Game',
      paragraphs: [
        "6.1 The Company may change the Game's rewards, point systems, features, rules and availability at any time and without notice.",
        '6.2 This includes suspending or ending the Game.',
        '6.3 The Company will make reasonable efforts to announce significant changes, in the Game or by other means.',
      ],
    },
    {
      title: '7. Intellectual property',
      paragraphs: [
        '7.1 All rights in the Game and its content belong to the Company or its licensors.',
        "7.2 No part of the Game may be copied, changed, distributed or exploited without the Company's written permission.",
      ],
    },
    {
      title: '8. Limitation of liability',
      paragraphs: [
        '8.1 The Game is offered without any warranty as to its performance, availability or fitness for a purpose.',
        '8.2 The Company is not liable for any damages that arise from using the Game or from being unable to use it.',
      ],
    },
    {
      paragraphs: [
        "9. If a transaction fails through no fault of the User's own, the User is refunded, and the promo code or cashback is applied again on the next transaction.",
      ],
    },
  ],
};
