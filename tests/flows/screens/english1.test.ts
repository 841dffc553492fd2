/*
 * Registers the first of three shares of the English screen tests.
 */
import { testScreens } from './visits';

testScreens('en', 1);
