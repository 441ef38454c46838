import { defineMacroPage } from '../../defineMacroPage';
import { interbankRatePage } from '../interbankRatePage';

export default defineMacroPage('Shibor', interbankRatePage('macro-hk-shibor-chart'));
