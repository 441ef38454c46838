import { OTHER_EDITORS, testEditors } from './editors';

testEditors(OTHER_EDITORS);
