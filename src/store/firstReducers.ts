/** The store starts with these; `addGameSlices` brings the others, together with the app that a player enters. */
export * as firstReducers from './slices/login';
