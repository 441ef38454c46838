import '@ionic/vue/css/core.css';
import '@ionic/vue/css/normalize.css';
import '@ionic/vue/css/structure.css';
import 'bootstrap/dist/css/bootstrap.min.css';

import '@/ui/theme.css';

import { IonicVue } from '@ionic/vue';
import dayjs from 'dayjs';
import 'dayjs/locale/zh-cn.js';
import { createPinia } from 'pinia';
import { createApp } from 'vue';
import { createMemoryHistory, createRouter } from 'vue-router';

import Gallery from './Gallery.vue';

dayjs.locale('zh-cn');

const router = createRouter({ history: createMemoryHistory(), routes: [{ path: '/', component: Gallery }] });

createApp(Gallery).use(createPinia()).use(IonicVue, { mode: 'ios' }).use(router).mount('#app');
