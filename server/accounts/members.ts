/*
 * Finds, checks and creates the accounts in the world's list of users. The checks throw a refusal,
 * so code after them can rely on the email.
 */
import type { Context } from 'hono';
import { randomUUID } from 'node:crypto';
import { z } from 'zod';

import { blankUser, type User } from '../data/users';
import type { World } from '../world';
import { refusal } from './refusals';

/**
 * memberWith compares emails exactly, so they must have been trimmed and put in lower case here
 * first.
 */
export const emailField = z.string().trim().toLowerCase();

/**
 * Guests are passed over, so an email that only a guest has still counts as free.
 */
export const memberWith = (world: World, email: string) =>
  world.users.find((user) => !user.is_guest && user.email === email);

export function checkEmail(c: Context, email: string): void {
  if (!z.email().safeParse(email).success) throw refusal(c, 'wrongEmail');
}

export function checkFreeEmail(c: Context, world: World, email: string): void {
  checkEmail(c, email);
  if (memberWith(world, email)) throw refusal(c, 'takenEmail');
}

export function createUser(world: World, fields: Pick<User, 'email' | 'name'> & Partial<User>): User {
  // The given fields come last and so replace the blank ones, and even a new id or token if they
  // name one.
  const user = { ...blankUser(), id: ++world.accounts.lastId, authentication_token: randomUUID(), ...fields };
  world.users.push(user);
  return user;
}
