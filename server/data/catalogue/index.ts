/*
 * Joins the cities' rows into one new array per call.
 */
import { dubai } from './dubai';
import { otherCities } from './otherCities';
import { riyadh } from './riyadh';

export const sampleActivities = () => [...dubai(), ...riyadh(), ...otherCities()];
