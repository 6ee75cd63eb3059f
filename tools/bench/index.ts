// Drives the built page in a browser and prints each measure beside its goal. Fails when one is missed.
import { chromium } from '@playwright/test';

import { heapOfRound, heapOfTickets } from './heap';
import { feedRows, homeRows, reviewRows, searchRows } from './lists';
import { coveredScreens } from './rest';
import { slowStart, startScript, timeToFirstCard } from './start';

const measures = {
  'start-script': startScript,
  'start-time': timeToFirstCard,
  'start-slow': slowStart,
  'rows-home': homeRows,
  'rows-feed': feedRows,
  'rows-search': searchRows,
  'rows-reviews': reviewRows,
  'heap-tickets': heapOfTickets,
  'heap-round': heapOfRound,
  rest: coveredScreens,
};

/** Takes the measures whose names hold one of the words; without a word, all. */
async function main([pageFolder = '.build/web', ...words]: string[]) {
  const names = Object.keys(measures);
  const unknown = words.find((word) => !names.some((name) => name.includes(word)));
  if (unknown) {
    console.error(`No measure is named "${unknown}". There are: ${names.join(', ')}.`);
    process.exit(1);
  }

  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  try {
    for (const [name, take] of Object.entries(measures)) {
      if (words.length > 0 && !words.some((word) => name.includes(word))) continue;
      const { measure, figure, goal, isMet } = await take({ browser, pageFolder });
      console.log(`${isMet ? 'met   ' : 'MISSED'}  ${name.padEnd(12)}  ${measure}: ${figure}; goal: ${goal}`);
      if (!isMet) process.exitCode = 1;
    }
  } finally {
    await browser.close();
  }
}

void main(process.argv.slice(2));
