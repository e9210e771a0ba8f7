import './loading/startTime';

/** A phone shows its splash picture until the client is there. */
export { App as Root } from './App';
