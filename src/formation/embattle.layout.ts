import { screen } from '../foundation/layout/pieces';
import { embattle } from './embattle';

export default screen(embattle, []);
