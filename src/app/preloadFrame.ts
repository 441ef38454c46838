// All pages need what this one does: it travels while the start is still being worked through.
import('@/pages/PagesLevelThree.vue').catch(() => undefined);
