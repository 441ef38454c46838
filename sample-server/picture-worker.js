/* Pictures of records have addresses on hosts that don't exist here: this worker answers for them. */
const isPicture = ({ hostname }) => hostname.endsWith('.zoviana.example');

self.addEventListener('install', (event) => {
  // Everything else goes its own way, as if there were no worker.
  event.addRoutes?.({
    condition: { not: { urlPattern: { protocol: 'https', hostname: '*.zoviana.example' } } },
    source: 'network',
  });
  self.skipWaiting();
});

self.addEventListener('activate', (event) => event.waitUntil(self.clients.claim()));

self.addEventListener('fetch', (event) => {
  const url = new URL(event.request.url);
  if (isPicture(url)) event.respondWith(fetch(`/api/sample-pictures/${encodeURIComponent(url.pathname.slice(1))}`));
});
