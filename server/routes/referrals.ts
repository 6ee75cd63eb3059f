/*
 * Runs the invitations: names the campaign of the caller's city, notes the code a user enrolled
 * with and rewards sharing. The campaign routes need a user, while sharing also answers visitors
 * without an account.
 */
import { Hono } from 'hono';
import { z } from 'zod';

import { awardPoints } from '../accounts/points';
import { cityOf, userOf, visitorOf } from '../support/auth';
import { bodyOf, checked } from '../support/http';
import type { World } from '../world';

const enrolmentBody = z.object({
  ir_campaign: z.object({ ir_enrollement: z.literal(true), referral_code: z.string().min(1) }),
});

export const referralRoutes = (world: World) =>
  new Hono()
    .get('/api/v1/ir_campaigns/active_campaign', async (c) => {
      await userOf(c, world);
      return c.json({ campaign_id: `invite-${cityOf(c).id}` });
    })

    .post('/api/v1/ir_campaigns/user_enrollment', async (c) => {
      const user = await userOf(c, world);
      // Enrolling again replaces the earlier code.
      user.referralCode = (await bodyOf(c, enrolmentBody)).ir_campaign.referral_code;
      return c.json({ referral_code: user.referralCode });
    })

    .post('/api/v2/shared_activities', async (c) => {
      const { activity_id } = checked(c.req.query(), z.object({ activity_id: z.coerce.number() }));
      const user = await visitorOf(c, world);
      // Points are given once for each activity; sharing it again only returns the code.
      if (user && !user.sharedActivityIds.includes(activity_id)) {
        user.sharedActivityIds.push(activity_id);
        awardPoints(user, 'share');
      }
      // User 7 sharing activity 31 gets "U7A31", and a visitor without an account "U0A31".
      return c.json({ referral_code: `U${user?.id ?? 0}A${activity_id}` });
    });
