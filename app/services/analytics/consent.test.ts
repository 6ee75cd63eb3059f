/*
 * Runs the social kit's start and a guarded action under different tracking answers, then compares
 * the prompts, the calls to the kit and whether the action ran.
 */
import { asked } from '@test/stores';

import { device } from '@/platform/device';

import { askForTrackingTransparency, startSocialKit } from './consent';

afterEach(() => jest.restoreAllMocks());

// `trackingAnswer` is the reply to a prompt, `tracking` a status settled earlier. A refusal at the
// prompt still starts the kit, but an earlier one does not.
test.each([
  ['Android has no prompt', 'android', {}, { prompts: 0, allowed: true, started: true }],
  ['allowed at the prompt', 'ios', { trackingAnswer: 'granted' }, { prompts: 1, allowed: true, started: true }],
  ['refused at the prompt', 'ios', { trackingAnswer: 'denied' }, { prompts: 1, allowed: false, started: true }],
  ['refused earlier', 'ios', { tracking: 'denied' }, { prompts: 0, allowed: false, started: false }],
] as const)('tracking: %s', async (_, os, setup, { prompts, allowed, started }) => {
  jest.replaceProperty(device, 'os', os);
  window.deviceSetup = setup;
  const action = jest.fn();

  // Both calls request tracking, yet one prompt at most is expected, so the second has to do with
  // the first answer.
  await startSocialKit();
  await askForTrackingTransparency(action);

  expect(asked('tracking')).toHaveLength(prompts);
  expect(asked('socialKit')).toMatchObject([{ enabled: allowed }, ...(started ? [{ action: 'start' }] : [])]);
  expect(action).toHaveBeenCalledTimes(allowed ? 1 : 0);
});
