import './preloadFrame';

import '@ionic/vue/css/core.css';
import '@ionic/vue/css/normalize.css';
import '@ionic/vue/css/structure.css';
import 'bootstrap/dist/css/bootstrap.min.css';

import '@/ui/theme.css';

import { appBootstrap } from './appBootstrap';

void appBootstrap();
