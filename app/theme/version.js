/** Of the app in the stores. The server is told its first two numbers, and may demand a later one. */
module.exports = '12.6.0';
