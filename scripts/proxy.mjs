// The application and the back-end share one address while developing.
const target = `http://localhost:${process.env.BACKEND_PORT ?? '8101'}`;

export default Object.fromEntries(['/v1', '/pictures', '/outside'].map((path) => [path, { target }]));
