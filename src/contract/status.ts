export * from './statusRecords';
export * from './statusInputs';
export * from './statusPages';
