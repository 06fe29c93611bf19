export { isPlayLogFileName, PLAY_LOG_EXTENSIONS } from './playLogName';
export * from './playLogFile';
export * from './playRecords';
export * from './playInputs';
