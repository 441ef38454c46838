import './preloadFrame';

import '@/ui/base.css';

import { appBootstrap } from './appBootstrap';

void appBootstrap();
