/** All but the user's own record, without which nobody is signed in, and the scripts of the web pages. */
export const ALL_BUT_THE_USER = /^\/(?!.*users\/me$|npm\/|[^/]+@)/;
