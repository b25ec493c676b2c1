/** Page script: `makeZoomable(image)` gives an image its own pinch, pan and double tap. */
export const imageGesturesScript = `
  function makeZoomable(image) {
    var REST = { scale: 1, x: 0, y: 0 };
    var now = REST, startScale = 1, startOffset = REST;

    function apply(change) {
      now = Object.assign({}, now, change);
      image.style.transform = 'translate(' + now.x + 'px, ' + now.y + 'px) scale(' + now.scale + ')';
    }

    var gestures = new Hammer.Manager(image, {
      recognizers: [
        [Hammer.Pinch],
        [Hammer.Pan, { direction: Hammer.DIRECTION_ALL, threshold: 1, pointers: 1 }],
        [Hammer.Tap, { event: 'doubletap', taps: 2 }],
      ],
    });

    gestures.on('pinchstart', function () {
      startScale = now.scale;
      send('disableScroll');
    });
    gestures.on('pinchmove', function (event) {
      apply({ scale: Math.min(Math.max(startScale * event.scale, 1), 3) });
    });
    gestures.on('pinchend pinchcancel pancancel', function () {
      send('enableScroll');
    });
    gestures.on('panstart', function () {
      startOffset = now;
    });
    gestures.on('panmove', function (event) {
      apply({ x: startOffset.x + event.deltaX, y: startOffset.y + event.deltaY });
      var sideways = Math.abs(event.deltaX);
      if (sideways > Math.abs(event.deltaY) || sideways > 10 || now.scale > 1) send('disableScroll');
    });
    gestures.on('panend', function () {
      send('enableScroll');
      if (now.scale <= 1.1) apply(REST);
    });
    gestures.on('doubletap', function () {
      apply(REST);
    });
  }`;
