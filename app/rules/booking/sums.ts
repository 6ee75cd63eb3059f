/*
 * Adds up people, places and prices over ticket options, each function handing `sum` its share per
 * option. An empty list gives 0.
 */
import type { TicketOption } from '@/types/ticket';

import { amountOf, roundMoney } from '../money';
import { quantityOf } from './options';

const sum = (options: TicketOption[], part: (option: TicketOption) => number) =>
  options.reduce((total, option) => total + part(option), 0);

/** What is always added, such as socks, is no adult. */
export const totalAdults = (options: TicketOption[]) =>
  sum(options, (option) => (option.isRequired ? 0 : option.adults));

export const totalChilds = (options: TicketOption[]) => sum(options, (option) => option.childs);

/** The places that the options take in a time slot. */
export const amountOfPersons = (options: TicketOption[]) =>
  sum(options, (option) => {
    // `adults` counts the packages here: 2 packages of 4 tickets take 8 places.
    if (option.type === 'package') return (option.totalTickets ?? 0) * option.adults;
    return option.type === 'ticket' && !option.isRequired ? quantityOf(option) : 0;
  });

/**
 * Rounded once, after adding, so that the rounding of single options can't pile up.
 */
export const adultTotal = (options: TicketOption[]) =>
  roundMoney(sum(options, (option) => option.adults * amountOf(option.price_adult)));

export const childTotal = (options: TicketOption[]) =>
  roundMoney(sum(options, (option) => option.childs * amountOf(option.price_child)));
