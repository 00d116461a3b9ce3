/** In a page's own storage: how many customers had left the phone when it was cleared last. */
const MARK = 'app-left';

/**
 * Runs in each page before its own code, since a site's storage is closed to everybody else. What the page has kept there,
 * such as a chat, goes once the customer has left whom it was about.
 */
export const forgetLeavers = (endedSessions: number) => `(function () {
  try {
    var stores = [localStorage, sessionStorage];
    var isClear = stores.some(function (store) { return store.getItem('${MARK}') === '${endedSessions}'; });
    stores.forEach(function (store) {
      if (!isClear) store.clear();
      // In both, each time: some pages empty one of them, and keep a payment in the other.
      store.setItem('${MARK}', '${endedSessions}');
    });
    if (isClear) return;
    indexedDB.databases().then(function (databases) {
      databases.forEach(function (database) { indexedDB.deleteDatabase(database.name); });
    });
  } catch (error) {
    // This page may store nothing.
  }
})();
true;`;
