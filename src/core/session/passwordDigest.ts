export { passwordFormat } from './passwordCodec';
