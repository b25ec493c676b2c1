/*
 * Serves a small script that stands in for the feedback widget.
 */
import { fileResponse } from '../media/responses';
import { get } from '../server';

/**
 * The page must define `feedbackWidgetSettings` and register listeners for `open` and
 * `feedback-sent` before the widget calls them, since it does so without checking that they exist.
 * Sending only replaces the form with a thank-you text and calls the listener; nothing goes over
 * the network.
 */
const WIDGET = `(function () {
  var listeners = {};
  window.feedbackWidget = {
    on: function (name, listener) { listeners[name] = listener; },
    open: function () {
      var form = document.createElement('form');
      form.style.cssText = 'display:grid;gap:12px;width:280px;text-align:left';
      form.innerHTML = '<h3>Sample feedback form</h3><input aria-label="Name"><input aria-label="E-mail">' +
        '<textarea aria-label="Your feedback" rows="5"></textarea><button>Send</button><button type="button" data-close>Close</button>';
      form[0].value = feedbackWidgetSettings.feedback.name;
      form[1].value = feedbackWidgetSettings.feedback.email;
      form.onsubmit = function (event) {
        event.preventDefault();
        form.textContent = 'Thank you.';
        listeners['feedback-sent']();
      };
      document.body.appendChild(form);
      listeners.open();
    },
  };
})();`;

export const feedbackRoutes = [
  get('feedbackScriptUrl', '', ({ query }) => query.require('id') && fileResponse(WIDGET, 'text/javascript')),
];
