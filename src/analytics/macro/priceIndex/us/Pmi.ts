import { defineMacroPage } from '../../defineMacroPage';
import { createPmiPage, MANUFACTURING_PMI } from '../pmi';

export default defineMacroPage('Pmi', createPmiPage('macro-us-pmi-chart', [MANUFACTURING_PMI]));
