import * as auth from './auth';
import * as block from './block';
import * as collection from './collection';
import * as comment from './comment';
import * as common from './common';
import * as config from './config';
import * as contribution from './contribution';
import * as feedback from './feedback';
import * as file from './file';
import * as gameSystem from './gameSystem';
import * as gift from './gift';
import * as like from './like';
import * as log from './log';
import * as mod from './mod';
import * as notice from './notice';
import * as notification from './notification';
import * as pendant from './pendant';
import * as play from './play';
import * as playMark from './playMark';
import * as rate from './rate';
import * as replay from './replay';
import * as report from './report';
import * as tag from './tag';
import * as topic from './topic';
import * as translation from './translation';
import * as user from './user';

// The contract as one unit, for the service and the tests. Screens import from the file of a domain.

export * from './common';
export * from './tag';
export * from './mod';
export * from './license';
export * from './gameSystem';
export * from './translation';
export * from './feedback';
export * from './log';
export * from './auth';
export * from './user';
export * from './notification';
export * from './pendant';
export * from './comment';
export * from './block';
export * from './like';
export * from './collection';
export * from './rate';
export * from './rateTags';
export * from './playMark';
export * from './play';
export * from './report';
export * from './topic';
export * from './replay';
export * from './notice';
export * from './config';
export * from './gift';
export * from './file';
export * from './status';
export * from './emoji';
export * from './contribution';
export * from './changelog';

export const schemas = {
  common,
  tag,
  mod,
  gameSystem,
  translation,
  feedback,
  log,
  auth,
  user,
  notification,
  pendant,
  comment,
  block,
  like,
  collection,
  rate,
  playMark,
  play,
  report,
  topic,
  replay,
  notice,
  config,
  gift,
  file,
  contribution,
};

export {
  auth,
  block,
  collection,
  comment,
  common,
  config,
  contribution,
  feedback,
  file,
  gameSystem,
  gift,
  like,
  log,
  mod,
  notice,
  notification,
  pendant,
  play,
  playMark,
  rate,
  replay,
  report,
  tag,
  topic,
  translation,
  user,
};
