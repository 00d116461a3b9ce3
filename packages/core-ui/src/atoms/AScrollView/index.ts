export * from './AScrollView';
export * from './ScrollView';
