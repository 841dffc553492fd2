/*
 * Registers the first of three shares of the Chinese screen tests.
 */
import { testScreens } from './visits';

testScreens('zh-CN', 1);
