/*
 * Registers the test that opens every screen in a finished game.
 */
import { testDone } from './visits';

testDone();
