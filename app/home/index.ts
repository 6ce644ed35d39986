export * from './state/help-navigation';
