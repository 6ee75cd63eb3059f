/*
 * Runs the shared main-road test with an English text.
 */
import { testMainRoad } from '@test/mainRoad';

testMainRoad('starlight');
