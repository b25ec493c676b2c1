/*
 * Builds the page of a Summernote editor and the style element that themes it. Text enters by a
 * message, is sanitised and replaces the editor's content; edits leave through `send`, as a draft
 * at once and as the final text once typing pauses. Inside the page, `timer` holds the pending
 * final text, and `isTakingText` marks content that came from the app, so that it is not reported
 * back as an edit. If a library is missing, the page reports "failure" and sets up no editor.
 */
import type { Colors } from '../theme/palette';
import { assetTag, buildPage, forcedStyles } from './page';

/**
 * Summernote's `height` is that of the text area alone, so the toolbar is taken off first: a page
 * height of 300 leaves 254 for the text.
 */
const TOOLBAR_HEIGHT = 46;

/**
 * The caret is kept as a count of characters, because new content replaces the text nodes that a
 * selection points to. With the texts "abc" and "def", position 5 passes the first node, becomes 2
 * and lands after "de". If the new text is shorter than the position, the caret goes to the end.
 * `handBack` clears `timer` before anything else, so a later key press that changes nothing does
 * not send the text again. Each message is answered with "success" before it is read, even when it
 * holds no note.
 */
const script = (height: number) => `
  // Without the sanitiser no text may enter the page, nor leave it.
  if (!window.$ || !$.fn.summernote || !window.DOMPurify) return send('failure');

  $(function () {
    var editor = $('.main');
    var timer = null;
    var isTakingText = false;

    function putCaretAtEnd() {
      var area = document.querySelector('.note-editable');
      var range = document.createRange();
      range.selectNodeContents(area.lastChild || area);
      range.collapse(false);
      getSelection().removeAllRanges();
      getSelection().addRange(range);
    }

    // How many characters stand before the caret; null while the user is not typing.
    function caretPosition() {
      var area = document.querySelector('.note-editable');
      var selection = getSelection();
      if (document.activeElement !== area || !area.contains(selection.focusNode)) return null;
      var before = document.createRange();
      before.setStart(area, 0);
      before.setEnd(selection.focusNode, selection.focusOffset);
      return before.toString().length;
    }

    function putCaretAt(position) {
      var texts = document.createTreeWalker(document.querySelector('.note-editable'), NodeFilter.SHOW_TEXT);
      while (texts.nextNode()) {
        if (position <= texts.currentNode.length) return getSelection().collapse(texts.currentNode, position);
        position -= texts.currentNode.length;
      }
      putCaretAtEnd();
    }

    function handBack() {
      timer = null;
      try {
        var html = editor.summernote('code');
        var clean = DOMPurify.sanitize(html);
        if (clean !== html) {
          editor.summernote('code', clean);
          putCaretAtEnd();
        }
        send('send', clean);
      } catch (error) {}
    }

    function handBackSoon() {
      clearTimeout(timer);
      timer = setTimeout(handBack, 1000);
    }

    function noteChange(html) {
      // The editor rewrites the markup that it is given, which must not pass for an edit.
      if (isTakingText) return;
      send('draft', DOMPurify.sanitize(html));
      handBackSoon();
    }

    editor.summernote({
      toolbar: [['style', ['bold', 'underline']]],
      shortcuts: false,
      disableDragAndDrop: true,
      height: ${height - TOOLBAR_HEIGHT},
      placeholder: '',
      callbacks: {
        onFocus: function () { send('focus'); },
        onChange: noteChange,
        // Put off, not cancelled: a key that changes nothing, such as an arrow, must not lose the edit before it.
        onKeydown: function () { if (timer !== null) handBackSoon(); },
      },
    });

    function parsed(data) {
      try {
        return JSON.parse(data) || {};
      } catch (error) {
        return {};
      }
    }

    // On Android, the messages go to the document. A capturing listener on the window receives those too.
    window.addEventListener('message', function (event) {
      send('success');
      var message = parsed(event.data);
      if (message.styles) document.querySelector('style').outerHTML = message.styles;
      var note = message.note;
      if (typeof note !== 'string') return;
      var clean = DOMPurify.sanitize(note);
      // Setting the same content again would move the caret.
      if (clean === editor.summernote('code')) return;
      // A text that has grown too long comes back cut while the user is still typing.
      var caret = caretPosition();
      isTakingText = true;
      editor.summernote('code', clean);
      isTakingText = false;
      if (caret !== null) putCaretAt(caret);
    }, true);
  });`;

/**
 * Returns a whole style element, not bare CSS, because the page's message handler puts it in place
 * of the first `style` element through `outerHTML`. It must therefore stay the first one in the
 * page's head, or new styles would overwrite something else. Both optional colours fall back to
 * the theme's input colours.
 */
export function notesStyles(
  colors: Colors,
  background = colors.inputBackground,
  borderColor = colors.borderSecond,
): string {
  // All declarations are `!important`, so among them the more specific selector wins. The `*` rule
  // paints every element with `background`, and the later rules take that back where needed: the
  // page itself gets the theme's background, and an active toolbar button the darker one, along
  // with everything inside it.
  return forcedStyles({
    '*': {
      'box-sizing': 'border-box',
      'border-color': borderColor,
      'border-width': '0.7px',
      'border-radius': '10px',
      'background-color': background,
      color: colors.text,
      'font-size': '15px',
    },
    'html, body': { margin: 0, 'background-color': colors.background },
    'body, .note-editor': { 'font-family': '"Helvetica Neue", Helvetica, Arial, sans-serif', 'line-height': 1.43 },
    p: { margin: '0 0 10px' },
    '.note-btn': { 'margin-right': '5px' },
    '.note-btn.active, .note-btn.active *': { 'background-color': colors.backgroundDark },
    '.note-toolbar': { 'border-bottom-left-radius': 0, 'border-bottom-right-radius': 0 },
    '.note-statusbar, .note-tooltip, output': { display: 'none' },
    '.note-editable': { padding: '15px' },
  });
}

/**
 * The page of the rich-text editor. It takes its text from a message, and sends it back a second after a change. Each
 * change is also sent at once, as a draft. New `notesStyles` are sent to the page as a message too, since loading a new
 * page would lose what is being typed.
 */
export const renderHTMLForNotes = (height: number, styles: string): string =>
  buildPage({
    head: [
      assetTag('documentScripting'),
      styles,
      assetTag('editorStyle'),
      assetTag('sanitiser'),
      assetTag('editorScript'),
    ],
    body: '<div class="main"></div>',
    script: script(height),
  });
