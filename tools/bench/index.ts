// Drives the built page in a browser and prints each measure beside its goal. Fails when one is missed.
import { chromium } from '@playwright/test';

import { cardsMounted, heapGrowth, slowStart, startScript, timeToFirstCard } from './measures';

async function main(pageFolder = '.build/web') {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  try {
    for (const take of [startScript, timeToFirstCard, slowStart, cardsMounted, heapGrowth]) {
      const { measure, figure, goal, isMet } = await take({ browser, pageFolder });
      console.log(`${isMet ? 'met   ' : 'MISSED'}  ${measure}: ${figure}; goal: ${goal}`);
      if (!isMet) process.exitCode = 1;
    }
  } finally {
    await browser.close();
  }
}

void main(process.argv[2]);
